/** A ZIP code without its extension. */
export const zipCodeRegex = /^\d{5}$/

/**
 * Matches a line of an address unless it begins like a post-office box, such as "P.O. Box 12". Parcels can't be delivered
 * there.
 */
export const poBoxRegex = /^(?!p(ost|ostal)?([ .]*[o0](ffice)?)?([ .]*box)?\b|b(ox|in)[ .]*[#\d]).*/i

/** The code in a text message, by which people confirm their phone number. */
export const verificationCodeRegex = /^\d{6}$/

/** A phone number in the format of its field: 415-555-0132. */
export const phoneNumberRegex = /^[1-9]\d{2}-\d{3}-\d{4}/

/** A text that contains a date such as 02/28/1990. Days that don't exist match, too: 02/31/1990. */
export const dateRegex = /(0[1-9]|1[012])[- /.](0[1-9]|[12]\d|3[01])[- /.](19|20)\d\d/

/** A date of birth. Like `dateRegex`, but only up to 2019, since nobody born later is old enough to apply. */
export const dobRegex = /(0[1-9]|1[012])[- /.](0[1-9]|[12]\d|3[01])[- /.](19\d\d|20[01]\d)/
