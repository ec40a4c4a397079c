/** A ZIP code without its extension. */
export const zipCodeRegex = /^\d{5}$/

/** Any line of an address that doesn't begin like a post-office box: carriers of parcels don't deliver there. */
export const poBoxRegex = /^(?!p(ost|ostal)?([ .]*[o0](ffice)?)?([ .]*box)?\b|b(ox|in)[ .]*[#\d]).*/i

/** A code that proves a phone number. */
export const verificationCodeRegex = /^\d{6}$/

/** A phone number as its field writes it: 415-555-0132. */
export const phoneNumberRegex = /^[1-9]\d{2}-\d{3}-\d{4}/

/** A text with a day, also one that the month lacks: 02/31/1990. */
export const dateRegex = /(0[1-9]|1[012])[- /.](0[1-9]|[12]\d|3[01])[- /.](19|20)\d\d/

/** The same up to 2019: nobody who is younger can apply. */
export const dobRegex = /(0[1-9]|1[012])[- /.](0[1-9]|[12]\d|3[01])[- /.](19\d\d|20[01]\d)/
