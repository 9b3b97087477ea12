namespace Kelmo.Games.OBomSamaritano;

/// <summary>What only this river has.</summary>
static class Pictures
{
    public const string Sheep = "sheep", PurpleWolf = "purple wolf", YellowWolf = "yellow wolf", RedWolf = "red wolf";

    /// <summary>All who fall into the water, wet and frightened, by the name that the buoy knows them by.</summary>
    public static readonly Dictionary<string, Beast> Wet = new()
    {
        [Sheep] = Animals.Sheep with { Temper = Temper.Surprised },
        [PurpleWolf] = WolfOf(Plum), [YellowWolf] = WolfOf(Sun), [RedWolf] = WolfOf(Coral),
    };

    /// <summary>Its middle is 0.</summary>
    public static readonly Picture Buoy = Pen.Draw(Things.LifeBuoy);

    public static readonly Dictionary<string, Picture> InBuoy = Wet.ToDictionary(it => it.Key, it => Pen.Draw(pen => DrawInBuoy(pen, it.Value)));

    public static readonly Picture GameIcon = Pen.Draw(pen => pen.At(0, 0, 1, () => DrawInBuoy(pen, Wet[Sheep])));

    static Beast WolfOf(SKColor fur) => Animals.Wolf with { Fur = fur, Ears = Ears.Drooping, Temper = Temper.Sad, Tooth = false };

    static void DrawInBuoy(Pen pen, Beast animal)
    {
        pen.At(10, 74, 1, () => animal.Draw(pen));
        Things.LifeBuoy(pen);
        pen.At(0, -14, 1, () => (animal with { Temper = Temper.Happy }).DrawHead(pen));
    }
}
