import { open } from '../../platform/navigation'
import { colors } from '../../ui/colors'
import { Icons } from '../../ui/Icons'
import { ListRow } from '../../ui/ListRow'
import { type SalesKitFolder, titleOf } from './SalesKit'

/** Opens the folder. */
export const SalesKitFolderRow = ({ folder }: { folder: SalesKitFolder }) => (
  <ListRow
    left={<Icons name="icon-sales-kit-folder" size={24} color={colors.velmoraTextGrey} />}
    title={titleOf(folder)}
    truncateMiddle
    iconName="arrow-right"
    onPress={() => open('SalesKitDetailContainer', { selected_sales_kit: folder })}
  />
)
