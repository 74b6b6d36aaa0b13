/*
 * Declares the first two pet lessons: sending a pet out (73) and raising it to level 5 (74). Both
 * open the pet window from the bottom bar, make one press there and leave by the same close
 * button.
 */
import { MaterialType, ResourceId } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { PET_DEPLOYED } from '@/core/const/lineup/pet';
import { TaskType } from '@/core/const/TaskType';
import { props } from '../amounts';
import { petId } from '../lineup/petIds';
import { lessons } from './lessons';
import { onBar, opened, tour } from './steps';

const PETS = LocationIds.Pet.PetMainView;
const [CLOSE, DEPLOY, LEVEL_UP] = [0, 6, 8];
const FOX = petId(0);

/**
 * Each lesson is paid for one task ahead: 72 gives the fox, and 73 gives the 60 experience that 74
 * spends. The stop on `LEVEL_UP` has no `until`, so it stays until level 5 is reached or the
 * window is closed.
 */
export default lessons(
  {
    id: 73,
    des: '派宠物出战',
    kind: PET_DEPLOYED,
    count: 1,
    go: [{ loc: PETS }],
    needs: [{ t: MaterialType.Pet, id: FOX, n: 1 }],
    steps: tour(
      73,
      [{ at: onBar('pet'), until: opened(PETS), tip: '有只小狐狸认你为主了' }, { at: [PETS, DEPLOY] }],
      [[PETS, CLOSE]],
    ),
  },
  {
    id: 74,
    des: '宠物升到5级',
    kind: TaskType.PetLevel,
    count: 5,
    go: [{ loc: PETS }],
    needs: [props(ResourceId.PetExp, 60)],
    steps: tour(
      74,
      [
        { at: onBar('pet'), until: opened(PETS), tip: '喂它几颗驭兽丸吧' },
        { at: [PETS, LEVEL_UP], isFree: true },
      ],
      [[PETS, CLOSE]],
    ),
  },
);
