const readValue = (text: string) => (text === 'true' || text === 'false' ? text === 'true' : text)

/**
 * The properties of a flow that the query of the page sets by name: `?isDTP=true&epLocation=finalSteps`. `names` lists those
 * that may stand there. None of them is about a person.
 */
export const readProperties = (names: readonly string[]) => {
  const query = new URLSearchParams(window.location.search)
  return Object.fromEntries(
    names.flatMap(name => (query.has(name) ? [[name, readValue(query.get(name)!)]] : [])),
  )
}
