/** A member id in the form in which it can be compared: insurers write the same id with and without hyphens and spaces. */
export const toComparableMemberId = (memberId: string | null | undefined) =>
  memberId?.replace(/[\W_]/g, '').toUpperCase() ?? ''
