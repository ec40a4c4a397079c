import { StyleSheet, Text, View } from 'react-native'

/**
 * All of react-native-web for styled-components (see metro.config.js), loaded when more is used than what nearly every screen
 * needs.
 */
module.exports = new Proxy(
  { __esModule: true, StyleSheet, Text, View },
  { has: () => true, get: (known, name) => known[name] ?? require('react-native-web/dist/index.js')[name] },
)
