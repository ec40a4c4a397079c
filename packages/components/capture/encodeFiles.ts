export interface EncodedFile {
  /** The content in base64. */
  file: string
  /** The media type, such as "application/pdf". Empty if the browser doesn't know it. */
  contentType: string
  /** The file name. */
  title: string
}

const readDataUrl = (file: File) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader()
    reader.onload = () => resolve(reader.result as string)
    reader.onerror = () => reject(reader.error)
    reader.readAsDataURL(file)
  })

/** Encodes files in base64. Files that can't be read are left out, and reported on the console. */
export const encodeFiles = async (files: File[]) => {
  const encoded: EncodedFile[] = []
  const errors: unknown[] = []
  for (const file of files)
    try {
      const dataUrl = await readDataUrl(file)
      // For an empty file some browsers return only "data:".
      const content = dataUrl.replace(/^data:(.*,)?/, '')
      const paddedLength = Math.ceil(content.length / 4) * 4
      encoded.push({ file: content.padEnd(paddedLength, '='), contentType: file.type, title: file.name })
    } catch (error) {
      errors.push(error)
    }
  if (errors.length) console.error('Errors occurred while encoding files', errors)
  return encoded
}
