/** Letters such as "á" are written by their numbers in the font, which has no others than those of Western Europe. */
const writeText = (line: string) =>
  line
    .normalize('NFC')
    .replace(/[‘’]/g, "'")
    .replace(/[\\()]/g, String.raw`\$&`)
    .replace(/[^ -~]/g, letter => {
      const number = letter.charCodeAt(0)
      return number < 256 ? `\\${number.toString(8)}` : letter.normalize('NFD').replace(/[^ -~]/g, '') || '?'
    })

/** A PDF with this line, in letters that it needs no font for. `filling` makes it larger by so many bytes. */
export const makePdf = (line: string, filling = 0) => {
  const text = `BT /F1 24 Tf 60 700 Td (${writeText(line)}) Tj ET`
  const objects = [
    '<</Type/Catalog/Pages 2 0 R>>',
    '<</Type/Pages/Kids[3 0 R]/Count 1>>',
    '<</Type/Page/Parent 2 0 R/MediaBox[0 0 595 842]/Contents 4 0 R/Resources<</Font<</F1 5 0 R>>>>>>',
    `<</Length ${text.length}>>stream\n${text}\nendstream`,
    '<</Type/Font/Subtype/Type1/BaseFont/Helvetica/Encoding/WinAnsiEncoding>>',
  ]
  const comment = `%${' '.repeat(998)}\n`
  let pdf = `%PDF-1.4\n${comment.repeat(filling / comment.length)}`
  const places = objects.map((object, index) => {
    const place = String(pdf.length).padStart(10, '0')
    pdf += `${index + 1} 0 obj${object}endobj\n`
    return `${place} 00000 n \n`
  })
  const table = `xref\n0 6\n0000000000 65535 f \n${places.join('')}`
  return `${pdf}${table}trailer<</Size 6/Root 1 0 R>>\nstartxref\n${pdf.length}\n%%EOF`
}
