import '@/generated/messages';

/** Brings every service and every feature's red dots into the program; each enters itself where it belongs. */
import.meta.glob(['./*/*Service.ts', './*/redDots.ts'], { eager: true });
