import { AppRegistry, Text } from 'react-native'

// The least that a page of this kind can be: React, react-native-web and one text.
AppRegistry.registerComponent('main', () => () => <Text>{'Log in'}</Text>)
AppRegistry.runApplication('main', { rootTag: document.getElementById('root') })
