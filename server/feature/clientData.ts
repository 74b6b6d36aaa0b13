import { msgEntry } from '@/generated/messages';
import { LARGEST_FRAME } from '@/net/frames';
import { ResultCode } from '@/net/ResultCode';
import { answer, feature } from '../kit/feature';
import { refuse } from '../kit/refuse';
import { roleState } from '../kit/state';

/** The login reply carries all of it in one frame: data that filled a frame would lock its role out for good. */
const MOST_BYTES = LARGEST_FRAME / 2;

/** What the client wants kept between logins (guide steps, ticked boxes); the world never looks inside. */
const clientData = roleState('clientData', () => ({ entries: {} as Record<string, string> }));

export default feature({
  requests: [
    answer(msgEntry.CSPlayerClientData, (role, request) => {
      if (msgEntry.CSPlayerClientData.encode(request).length > MOST_BYTES) refuse(ResultCode.AtTheLimit);
      clientData(role).entries = request.clientData;
    }),
  ],
  loginFields: role => ({ clientData: clientData(role).entries }),
});
