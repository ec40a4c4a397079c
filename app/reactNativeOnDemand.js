import { StyleSheet } from 'react-native'

/** All of react-native-web for styled-components (see metro.config.js), loaded when more than `StyleSheet` is used. */
module.exports = new Proxy(
  { __esModule: true, StyleSheet },
  { has: () => true, get: (known, name) => known[name] ?? require('react-native-web/dist/index')[name] },
)
