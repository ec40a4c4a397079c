/** The genders that people can have: the letter that is stored, the number in the insurance API, and the name that staff read. */
export const GENDERS = [
  { letter: 'm', number: 1, name: 'Male' },
  { letter: 'f', number: 2, name: 'Female' },
  { letter: 'o', number: 3, name: 'Other' },
]

/** Returns a gender, or a sex at birth, by its letter. */
export const findGender = (letter: string | undefined) => GENDERS.find(gender => gender.letter === letter)
