/** The style of the row at this position: every other one stands out, beginning with the first. */
export const applyZebraStriping = (index: number) => (index % 2 === 0 ? 'zebra' : 'standard')
