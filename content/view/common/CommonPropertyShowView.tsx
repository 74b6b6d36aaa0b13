/*
 * Lists a player's basic and special properties in two sections, whose rows come from the
 * `PropertyItem` prefab.
 */
import { Box, GrowingPopup, PaperText, prefab, Script, Sheet, VBox } from '@content/kit';

/**
 * The sheet adds 48 to this and the popup 88, making 618 and 658.
 */
const WIDTH = 570;

/**
 * `name` becomes part of both ids: `BasePro` gives `labelBasePro` and `boxBasePro`. The box has no
 * height until something fills it.
 */
const Section = ({ name, text }: { name: string; text: string }) => (
  <VBox width={WIDTH} gap={8}>
    <PaperText id={`label${name}`} text={text} bold />
    <Box id={`box${name}`} width={WIDTH} />
  </VBox>
);

export default (
  <GrowingPopup
    title="属性详情"
    width={WIDTH + 88}
    close={false}
    scripts={
      <Script
        of="game/module/common/CommonPropertyShowScript"
        prefabPropertyItem={prefab('prefab/common/PropertyItem')}
      />
    }
  >
    <Sheet width={WIDTH + 48} gap={20}>
      <Section name="BasePro" text="基础属性" />
      <Section name="SpecialPro" text="特殊属性" />
    </Sheet>
  </GrowingPopup>
);
