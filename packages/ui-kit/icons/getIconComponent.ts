import { type LegacyIcon } from '@zelto/icons/LegacyIconProps'

let drawings = new Map<string, LegacyIcon>()

/** Makes the drawings available to `Icon`. They are many, so they are loaded only with the screens that draw them. */
export const provideIcons = (icons: Record<string, LegacyIcon>) => {
  drawings = new Map(Object.entries(icons))
}

/** The drawing with this name, which may come from a server. */
export const getIconComponent = (name: string) => drawings.get(name)
