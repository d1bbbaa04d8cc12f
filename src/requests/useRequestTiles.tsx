import { useAppSelector } from '../reducers/store'
import { t } from '../texts/translator'
import { type ManagerDetails, managesOwnRequests } from './ManagerDetails'
import type { RequestKind } from './RequestListContext'
import { DraftsTileIcon, MyRequestsTileIcon, OnBehalfTileIcon, TeamIcon, WithdrawnTileIcon } from './tileIcons'

interface Openers {
  openList: (kind: RequestKind) => void
  /** Left out by a module that keeps no drafts. */
  openDrafts?: () => void
  /** Left out by a module in which nobody acts for others. */
  openManagers?: () => void
}

/** The tiles that the homes of the request modules share; null where the user may not go there. */
export function useRequestTiles(manager: ManagerDetails | undefined, open: Openers) {
  const { is_PA, is_OOO } = useAppSelector((state) => state.authReducer)
  const ownTile = <Tile,>(tile: Tile) => (managesOwnRequests(manager) ? tile : null)
  return {
    myRequests: ownTile({
      tileText: t('common.my_request'),
      tileImage: <MyRequestsTileIcon />,
      redirect: () => open.openList('my_requests'),
    }),
    teamRequests: {
      tileText: t('common.team_request'),
      tileImage: <TeamIcon />,
      redirect: () => open.openList('team_requests'),
    },
    withdrawn: ownTile({
      tileText: t('common.withdrawn_request'),
      tileImage: <WithdrawnTileIcon />,
      redirect: () => open.openList('withdrawn_request'),
    }),
    drafts: open.openDrafts
      ? ownTile({ tileText: t('common.drafts'), tileImage: <DraftsTileIcon />, redirect: open.openDrafts })
      : null,
    onBehalf:
      open.openManagers && (is_PA || is_OOO) && !manager
        ? { tileText: t('common.on_behalf'), tileImage: <OnBehalfTileIcon />, redirect: open.openManagers }
        : null,
  }
}
