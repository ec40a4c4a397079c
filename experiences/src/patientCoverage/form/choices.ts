/** The ids of these texts are numbers, and some stand for two of them: no catalog could have both. */
const choice = (value: string, text: string, id: number) => ({
  value,
  labelMessage: { id: String(id), defaultMessage: text, description: text },
})

export const GENDERS = [choice('2', 'Female', 2), choice('1', 'Male', 1), choice('3', 'Other', 3)]

/** Why the insurer isn't asked about a coverage. */
export const EXCLUSIONS = [
  choice('Bug', 'Bug', 1),
  choice('ManuallyVerified', 'Manually Verified', 2),
  choice('None', 'None', 4),
]
