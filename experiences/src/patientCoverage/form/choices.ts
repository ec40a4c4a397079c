/**
 * Makes an option. The ids of the messages are numbers, and some are used twice: "1" is "Male" and "Bug". So the texts can't be in
 * a catalog, which needs unique ids.
 */
const choice = (value: string, text: string, id: number) => ({
  value,
  labelMessage: { id: String(id), defaultMessage: text, description: text },
})

/** The options of `genderString`: the codes of the back end. */
export const GENDERS = [choice('2', 'Female', 2), choice('1', 'Male', 1), choice('3', 'Other', 3)]

/** The options of `eligibilityExclusion`: why the insurer isn't asked about a coverage, or "None" if it is asked. */
export const EXCLUSIONS = [
  choice('Bug', 'Bug', 1),
  choice('ManuallyVerified', 'Manually Verified', 2),
  choice('None', 'None', 4),
]
