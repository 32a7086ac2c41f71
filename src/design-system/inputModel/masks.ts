export * from '@/core/format/masks';
