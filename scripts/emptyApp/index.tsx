/*
 * Registers a root component that draws one fixed screen with a text field and a button, wrapped
 * in the providers for state, theme, translations and safe areas. The store and the intl object
 * are made once when the module loads, before the first render.
 */
import { registerRootComponent } from 'expo'
import { createIntl, RawIntlProvider } from 'react-intl'
import { Animated, ScrollView, Text, TextInput, TouchableOpacity } from 'react-native'
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context'
import { Path, Svg } from 'react-native-svg'
import { Provider } from 'react-redux'
import { legacy_createStore } from 'redux'
import { ThemeProvider } from 'styled-components/native'

// What the start of the real app is measured against: the packages that it starts with, and nothing of its own.
const store = legacy_createStore(() => ({}))
/**
 * It has no messages, and needs none because nothing below formats a text.
 */
const intl = createIntl({ locale: 'en' })

// The store's state stays an empty object, and neither the field nor the button has a handler.
registerRootComponent(() => (
  <Provider store={store}>
    <ThemeProvider theme={{} as never}>
      <RawIntlProvider value={intl}>
        <SafeAreaProvider>
          <SafeAreaView>
            <ScrollView>
              <Animated.View>
                <Svg width={20} height={20}>
                  <Path d="M0 0h20v20z" />
                </Svg>
                <TextInput />
                <TouchableOpacity>
                  <Text>{'Log in'}</Text>
                </TouchableOpacity>
              </Animated.View>
            </ScrollView>
          </SafeAreaView>
        </SafeAreaProvider>
      </RawIntlProvider>
    </ThemeProvider>
  </Provider>
))
