import { registerRootComponent } from 'expo'
import { createElement } from 'react'
import { Text } from 'react-native'

// What the start of the real app is measured against.
registerRootComponent(() => createElement(Text, null, 'Log in'))
