/** A serial number as it is printed on the back of the meter. */
export const printedSerial = (serial: string) => (serial.length > 2 ? `(21) ${serial.slice(2)}` : serial)
