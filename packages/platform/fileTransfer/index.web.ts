/** Does nothing: a page can't delete what the browser has downloaded. */
export const disposeTransferSession = async (_id: string): Promise<void> => {}

/** Returns the content of a file that the person has chosen, as `fetch` takes it. */
export const readFile = async (uri: string) => (await fetch(uri)).blob()

/** Adds a file that the person has chosen to a form, with the given name and type. */
export const appendFile = async (form: FormData, field: string, uri: string, name: string, type: string) => {
  form.append(field, new File([await readFile(uri)], name, { type }))
}
