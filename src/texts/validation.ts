/**
 * Tells which field was left empty. The generic text names none and suits a form as a whole; the
 * others name their field, so a new required field needs its own pair here to be told apart.
 */
export const validation = {
  'validation.generic': ['Fields cannot be empty', 'Ruangan tidak boleh dibiarkan kosong'],
  'validation.username': ['Username field cannot be empty', 'Ruangan Nama Pengguna tidak boleh dibiarkan kosong'],
  'validation.password': ['Password field cannot be empty', 'Ruangan Kata Laluan tidak boleh dibiarkan kosong'],
  'validation.report_type': ['Report type cannot be empty', 'Jenis Laporan tidak boleh dibiarkan kosong'],
  'validation.report_format': ['Report format cannot be empty', 'Format Laporan tidak boleh dibiarkan kosong'],
  'validation.report_source': [' Module cannot be empty', ' Module cannot be empty'],
} as const
