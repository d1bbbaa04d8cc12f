/**
 * Words the form that orders a report. Keys that end in `_label` ask for a choice, while the same
 * key without that ending names the field. 'report.may_come' is for an order whose outcome is
 * unknown: it asks the user to wait for the e-mail, since a second order could bring the report
 * twice.
 */
export const report = {
  'report.generate_report': ['Generate Report', 'Jana Laporan'],
  'report.generate': ['Generate', 'Jana'],
  'report.may_come': [
    'Your report may come all the same. Please wait for the e-mail before you ask for it again.',
    'Laporan anda mungkin tetap dihantar. Sila tunggu e-mel sebelum memintanya semula.',
  ],
  'report.leave_balance': ['Leave Balance', 'Baki Cuti'],
  'report.leave_request': ['Leave Request', 'Permintaan Cuti'],
  'report.leave_request_detail': ['Leave Request Detailed', 'Permintaan Cuti Terperinci'],
  'report.tt_summary': ['Summary', 'Ringkasan'],
  'report.tt_detailed': ['Detailed', 'Terperinci'],
  'report.report_type': ['Report Type', 'Jenis Laporan'],
  'report.report_format': ['Report Format', 'Format Laporan'],
  'report.report_format_label': ['Choose a Report Format', 'Pilih Format Laporan'],
  'report.report_type_label': ['Choose a Report Type', 'Pilih Jenis Laporan'],
  'report.report_source': ['Module', 'Module'],
  'report.report_source_label': ['Choose a Module', 'Choose a Module'],
} as const
