import { onCrash } from '@/platform/onCrash';
import { initialSentry } from '@/services/clients/errorReports';
import { codePushConfig } from '@/services/updates/codePushConfig';

initialSentry();
onCrash(codePushConfig.clearUpdate);
