let read = (): string | undefined => undefined

/** Says where the address of the selected website is read each time it is needed. */
export const bindWebsiteUrl = (reader: typeof read) => {
  read = reader
}

/** The address of the selected website; none before the app knows it. */
export const websiteUrl = () => read()
