namespace Gridhold;

/// <summary>Tells those who ask <see cref="PinSystem"/> whether a gear can grow. The red dots have their own handlers.</summary>
public static class GearPinChecks
{
    private static Dictionary<string, UserGearArgs>.KeyCollection Gears => GameData.userData.userGear.dictGear.Keys;

    extension(PinSystem pins)
    {
        public void CheckGearLevelPin() => pins.OnGearPinCheck?.Invoke(Gears.Any(GearPinHandler.CanLevelUp));

        /// <summary>Says nothing where no star can be gained, so that it doesn't take back what the levels told.</summary>
        public void CheckGearStartPin()
        {
            if (Gears.Any(GearPinHandler.CanGainStar)) pins.OnGearPinCheck?.Invoke(true);
        }

        public void OnItemChanged(ItemChangeArgs args)
        {
            foreach (string item in args.listItem)
            {
                if (item.StartsWith(ConstantItem.SHARD_GEAR_HEAD, StringComparison.Ordinal)) pins.CheckGearLevelPin();
            }
        }
    }
}
