/*
 * Makes a field that only draws its title: it has no `send`, so `bodyFrom` gets nothing from it.
 */
import { StyleSheet } from 'react-native'

import { Heading } from '../../../ui/Heading'
import type { Field, FieldRules } from './Field'

/** A line above the fields that belong together. */
export function heading(name: string, rules: FieldRules): Field {
  // `unmarked` follows the rules, so they can't undo it.
  return {
    ...rules,
    unmarked: true,
    name,
    begin: () => '',
    input: ({ title }) => <Heading textStyle={styles.heading}>{title}</Heading>,
  }
}

const styles = StyleSheet.create({ heading: { marginTop: 12, fontSize: 18, fontWeight: '700' } })
