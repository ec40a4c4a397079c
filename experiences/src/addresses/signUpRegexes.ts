/** A ZIP code without its extension. */
export const zipCodeRegex = /^\d{5}$/

/** Any line of an address that doesn't begin like a post-office box: carriers of parcels don't deliver there. */
export const poBoxRegex = /^(?!p(ost|ostal)?([ .]*[o0](ffice)?)?([ .]*box)?\b|b(ox|in)[ .]*[#\d]).*/i
