import {
  Box,
  Card,
  CloseButton,
  Fact,
  GoldButton,
  HBox,
  Image,
  ItemIcon,
  ink,
  Lacquer,
  PaperText,
  type PropsOf,
  piece,
  RimText,
  Script,
  VBox,
} from '@content/kit';
import { LoadGroup } from '@/core/const/LoadGroup';

type BoxProps = PropsOf<typeof Box>;

interface EquipIconProps extends BoxProps {
  side?: number;
  /** For the colour of the name, "labelEquipName", where its view has one. */
  onLacquer?: boolean;
}

/** An owned piece or a bare slot; a script binds it with `node(EquipSimpleIconScript)`. */
export const EquipIcon = ({ side = 96, onLacquer, children, ...box }: EquipIconProps) => (
  <Box id="equipIcon" size={[side, side]} {...box}>
    <Script of="game/module/equip/EquipSimpleIconScript" isOnLacquer={onLacquer} />
    <Image id="boxBare" skin="atlas/common/pic_iconbg_0.png" inset={0}>
      <Image id="imageSymbol" inset={0} />
    </Image>
    <ItemIcon id="item" size={[side, side]} showName={false} showCount={false} touch="none" visible={false} />
    <Image id="imagePart" at={[4, 4, 30, 30]} />
    {children}
  </Box>
);

/** A common effect in the middle of its parent, played once whenever a script makes its node active. */
export const Effect = ({ file, ...box }: { file: string } & BoxProps) => (
  <Box size={[0, 0]} centered active={false} touch="none" {...box}>
    <Script
      of="framework/avatar/MovieClipScript"
      skin={`dragonbone/common/${file}.sk`}
      group={LoadGroup.CommonEffect}
    />
  </Box>
);

/** The card of an owned piece; its head is filled by the `EquipCardScript` on its root. `mark` lies on the icon. */
export const EquipCard = ({ mark, children, ...card }: { mark?: BoxProps['children'] } & BoxProps) => (
  <Card
    nameId="labelEquipName"
    picture={
      <EquipIcon side={112} onLacquer>
        {mark}
      </EquipIcon>
    }
    facts={[<Fact id="labelWearLevel" caption="等级：" />, <Fact id="labelScore" caption="评分：" />]}
    scripts={<Script of="game/module/equip/EquipCardScript" />}
    closable
    {...card}
  >
    {children}
  </Card>
);

type BlockProps = { title?: string; width: number } & PropsOf<typeof VBox>;

/** Lines under a title, for a sheet; a script binds it with `node(EquipPropItemScirpt)`. */
export const PropertyBlock = ({ title = '', children, ...box }: BlockProps) => (
  <VBox gap={6} script="game/module/equip/EquipPropItemScirpt" {...box}>
    <Image skin={piece('stripe')} size={[box.width, 34]}>
      <PaperText
        id="labelBlockTitle"
        text={title}
        fontSize={22}
        bold
        color={ink.accentOnPaper}
        x={12}
        centerY={0}
      />
    </Image>
    <VBox id="boxLines" x={12} gap={6}>
      {children}
    </VBox>
  </VBox>
);

export const BaseBlock = (block: BlockProps) => (
  <PropertyBlock
    id="blockBase"
    title="基础属性"
    script="game/module/equip/EquipPropStrengItemScirpt"
    {...block}
  />
);

export const WashBlock = (block: BlockProps) => (
  <PropertyBlock
    id="blockWash"
    title="附加属性"
    script="game/module/equip/EquipPropWashItemScirpt"
    {...block}
  />
);

export const JewelBlock = (block: BlockProps) => (
  <PropertyBlock
    id="blockJewels"
    title="宝石属性"
    script="game/module/equip/EquipPropJewelItemScirpt"
    {...block}
  >
    {[0, 1, 2].map(() => (
      <HBox height={30} gap={8} align="center">
        <Image id="imageHole" size={[28, 28]} />
        <PaperText id="labelJewel" bold />
        <PaperText id="labelGain" bold color={ink.goodOnPaper} />
      </HBox>
    ))}
  </PropertyBlock>
);

/** A small offer above the control bar, with "btnAccept" and "btnDecline"; its children have 220 by 140 under the title. */
export const QuickPrompt = ({
  title,
  accept,
  children,
  ...root
}: { title: string; accept?: string } & BoxProps) => (
  <Box size={[220, 284]} centerX={130} bottom={330} touch="catch" {...root}>
    <Script of="game/module/guide/AboveGuideScript" />
    <Lacquer inset={[0, 0, -4, 0]} />
    <RimText text={title} color={ink.heading} stroke={0} centerX={0} y={16} />
    <Box at={[0, 52, 220, 140]}>{children}</Box>
    <GoldButton id="btnAccept" caption={accept} centerX={0} bottom={14} />
    <CloseButton id="btnDecline" right={-18} top={-18} />
  </Box>
);
