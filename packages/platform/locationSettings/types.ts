/** Android finds Bluetooth devices only while its location is on. Asks the person to turn it on, and tells whether it is. */
export type TurnOnLocation = () => Promise<boolean>
