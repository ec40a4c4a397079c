export interface EncodedFile {
  /** The content in base64. */
  file: string
  /** The media type, if the browser knows it, or else an empty text. */
  contentType: string
  /** The name of the file. */
  title: string
}

const readDataUrl = (file: File) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader()
    reader.onload = () => resolve(reader.result as string)
    reader.onerror = () => reject(reader.error)
    reader.readAsDataURL(file)
  })

/** Reads the files one after another, and leaves out those that can't be read. */
export const encodeFiles = async (files: File[]) => {
  const encoded: EncodedFile[] = []
  const errors: unknown[] = []
  for (const file of files)
    try {
      const content = (await readDataUrl(file)).replace(/^data:(.*,)?/, '')
      const length = Math.ceil(content.length / 4) * 4
      encoded.push({ file: content.padEnd(length, '='), contentType: file.type, title: file.name })
    } catch (error) {
      errors.push(error)
    }
  if (errors.length) console.error('Errors occurred while encoding files', errors)
  return encoded
}
