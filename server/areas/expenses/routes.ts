import type { Routes } from '../../routes'

export const expenses: Routes = {}
