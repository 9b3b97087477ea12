using SkiaSharp;

namespace Kelmo.Games.HistoriaDeJonas1;

/// <summary>A kind of fish that the sign can ask for.</summary>
/// <param name="Name">Its words in the texts: "sign.left", "say.left".</param>
/// <param name="Sign">Tells it to who can't read.</param>
/// <param name="Mark">The same beside its count, where there is less room.</param>
sealed record Kind(string Name, Picture Sign, Picture Mark, Func<HJ1_FishController, bool> Fits)
{
    public const int Goal = 10;
    const float Width = 216;

    public static readonly Kind
        Left = new("left", Pictures.ToLeft, Pictures.LeftMark, fish => !fish.imMovingToRight),
        Right = new("right", Pictures.ToRight, Pictures.RightMark, fish => fish.imMovingToRight),
        Big = new("big", Pictures.Big, Pictures.BigMark, fish => fish.imBig),
        Small = new("small", Pictures.Small, Pictures.SmallMark, fish => !fish.imBig);

    public static readonly Kind[] Colours = [.. Shoal.Colours.Select(Of)];

    public Picture Sign { get; } = Ui.Centred(Sign, Width);

    public Tally NewTally() => new(Mark, at: default, Goal);

    static Kind Of(SignedColour colour)
    {
        Picture fish = Pictures.Fish(colour, hasSign: true).Standing;
        return new(colour.Name.ToLowerInvariant(), Pen.Draw(pen => fish.Draw(pen.Canvas), new SKRect(-110, -54, 84, 46)), fish, it => it.Colour == colour);
    }
}
