// Everything but CloseIcon. These names stand in data, too: see iconNamed.
export * from './generatedSvgIcons'
export * from './handDrawn/CloseSymbol'
export * from './handDrawn/controls'
export * from './handDrawn/marks'
export * from './handDrawn/SpinnerIcon'
