/** "ana maría" gives "Ana María". What else is in a name stays as its owner writes it: "DeShawn", "Anne-Marie". */
export const capitalizeWords = (name = '') =>
  name.replace(/(^|[\s-])\p{Ll}/gu, beginning => beginning.toUpperCase())
