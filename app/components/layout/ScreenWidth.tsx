import { createContext, type ReactNode, useContext } from 'react'
import { Dimensions, type StyleProp, View, type ViewStyle } from 'react-native'
import { useLayout } from './useLayout'

export const MAX_CONTENT_WIDTH = 600

/** The width that a screen's content may take. On wide screens it is a column, which the screen centres. */
export const ScreenWidthContext = createContext(MAX_CONTENT_WIDTH)

const fill = { flex: 1 }

export const ScreenWidthProvider = ({ children }: { children: ReactNode }) => {
  const [layout, onLayout] = useLayout()
  const width = layout?.width ?? Dimensions.get('screen').width
  return (
    <View style={fill} onLayout={onLayout}>
      <ScreenWidthContext.Provider value={Math.min(MAX_CONTENT_WIDTH, width)}>
        {children}
      </ScreenWidthContext.Provider>
    </View>
  )
}

export const ScreenWidth = ({ style, children }: { style?: StyleProp<ViewStyle>; children?: ReactNode }) => (
  <View style={[{ width: useContext(ScreenWidthContext) }, style]}>{children}</View>
)
