import { type LegacyIcon } from '@zelto/icons/LegacyIconProps'

let drawings = new Map<string, LegacyIcon>()

/**
 * Gives `Icon` its drawings. They are many, so they aren't loaded at the start of the app, but with the first screens
 * that need them.
 */
export const provideIcons = (icons: Record<string, LegacyIcon>) => {
  drawings = new Map(Object.entries(icons))
}

/** The drawing with this name, which may come from a server. */
export const getIconComponent = (name: string) => drawings.get(name)
