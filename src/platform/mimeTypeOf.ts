const TYPES: Partial<Record<string, string>> = {
  bmp: 'image/bmp',
  csv: 'text/csv',
  doc: 'application/msword',
  docx: 'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  eml: 'message/rfc822',
  gif: 'image/gif',
  heic: 'image/heic',
  heif: 'image/heif',
  jpeg: 'image/jpeg',
  jpg: 'image/jpeg',
  mp4: 'video/mp4',
  msg: 'application/vnd.ms-outlook',
  pdf: 'application/pdf',
  png: 'image/png',
  txt: 'text/plain',
  xls: 'application/vnd.ms-excel',
  xlsx: 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
}

/**
 * Tells Android's applications what a file is. The system itself knows many more types, but none of a file whose name
 * holds a blank or an accent.
 */
export const mimeTypeOf = (name: string, known?: string | null): string =>
  TYPES[name.split('.').at(-1)?.toLowerCase() ?? ''] || known || 'application/octet-stream'
