/*
 * Writes a PDF by hand: numbered objects, then a table of their positions, by which a reader finds
 * them.
 */
import { Reply } from '../routes'

/**
 * Brackets enclose a string in PDF, so those in the text need a backslash.
 */
const line = (text: string) => `(${text.replace(/[\\()]/g, '\\$&')}) Tj T*`

/** One page of plain text. */
export function pdf(title: string, lines: string[]): Reply {
  const text = `BT /F 20 Tf 24 TL 60 770 Td ${line(title)} T* /F 11 Tf 18 TL ${lines.map(line).join(' ')} ET`
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F 5 0 R >> >> >>',
    `<< /Length ${text.length} >>\nstream\n${text}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Courier >>',
  ]
  let file = '%PDF-1.4\n'
  const offsets = objects.map((object, index) => {
    // Characters count as bytes here and in /Length, which holds because latin1 writes one byte
    // for each.
    const offset = file.length
    file += `${index + 1} 0 obj\n${object}\nendobj\n`
    // An entry must be exactly 20 bytes long, including the space before the line break.
    return `${String(offset).padStart(10, '0')} 00000 n \n`
  })
  const start = file.length
  file += `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${offsets.join('')}`
  file += `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${start}\n%%EOF\n`
  return new Reply(Buffer.from(file, 'latin1'), { 'Content-Type': 'application/pdf' })
}
