namespace Kelmo.Games.Casamento2;

/// <summary>Everybody who can sit at the table. Guests are people with a festive scarf; intruders have fur, large ears and none.</summary>
static class Looks
{
    /// <summary>Their size at the table, with the middle of the face at 0: there the aim goes.</summary>
    const float GuestSize = 1.62f, GrumoSize = 1.55f, GuestFace = 146, GrumoFace = 70;

    const int Frames = 8;

    static readonly IReadOnlyList<Figure> people =
    [
        Cast.FeastGuests[0], Cast.FeastGuests[1], Cast.FeastGuests[2] with { Scarf = Sun },
        Cast.FeastGuests[3] with { Scarf = Coral }, Cast.FeastGuests[4] with { Scarf = Pomegranate },
        Cast.Children[0] with { Scarf = Coral, Mood = Mood.Laugh }, Cast.Children[1] with { Scarf = Pomegranate, Mood = Mood.Laugh },
    ];

    static readonly IReadOnlyList<Grumo> rascals =
    [
        Animals.Grumos[0] with { FalseBeard = true, Mischief = Mischief.Hold },
        Animals.Grumos[1] with { Mischief = Mischief.Hold, Holds = Things.Cake },
        Animals.Grumos[2] with { Mischief = Mischief.Hold, Wears = SmallCrown },
        Animals.Grumos[3] with { Mischief = Mischief.Hold, Holds = Things.Loaf, FalseBeard = true },
        Animals.Grumos[4] with { Mischief = Mischief.Hold, Holds = Things.HoneyPot },
    ];

    public static readonly IReadOnlyList<PBC2_GuestSettings>
        Guests = [.. people.Select((who, i) => new PBC2_GuestSettings(Movement((pen, phase) => Draw(pen, who, Feasting(i, phase))), IsIntruder: false))],
        Intruders = [.. rascals.Select(who => new PBC2_GuestSettings(Movement((pen, phase) => Draw(pen, who, phase)), IsIntruder: true))];

    /// <summary>A larger one would hide who sits behind.</summary>
    static void SmallCrown(Pen pen) => pen.At(4, 4, 0.5f, () => Things.Crown(pen));

    static Picture[] Movement(Action<Pen, float> draw) => [.. Enumerable.Range(0, Frames).Select(frame => Pen.Draw(pen => draw(pen, frame / (float)Frames)))];

    static void Draw(Pen pen, Figure who, Pose pose) => pen.At(0, GuestFace * GuestSize * who.Size, GuestSize, () => who.Draw(pen, pose));

    static void Draw(Pen pen, Grumo who, float phase) => pen.At(0, GrumoFace * GrumoSize, GrumoSize, () => who.Draw(pen, new Moment(phase, Moves: true)));

    /// <summary>They wave, cheer or dance in their seats; no hand ever hides a scarf.</summary>
    static Pose Feasting(int kind, float phase)
    {
        float swing = MathF.Sin(phase * MathF.Tau);
        return (kind % 3) switch
        {
            0 => new(new(-46, -66), new(62, -118 + 10 * swing), Lean: 3 * swing),
            1 => new(new(-58, -122 - 8 * swing), new(58, -122 + 8 * swing), Lean: 4 * swing),
            _ => new(new(-56, -92 - 8 * swing), new(56, -92 + 8 * swing), Lean: -2 * swing, Tilt: 3 * swing),
        };
    }
}
