namespace Kelmo.Games.HistoriaDeJonas1;

/// <summary>A kind of fish that the sign can ask for, and how many of them have been tapped.</summary>
/// <param name="Name">Its words in the texts: "sign.left", "say.left".</param>
/// <param name="Sign">Tells it to who can't read.</param>
sealed record Kind(string Name, Picture Sign, Func<HJ1_FishController, bool> Fits)
{
    const int Goal = 10;

    public static readonly Kind
        Left = new("left", Pictures.ToLeft, fish => !fish.imMovingToRight), Right = new("right", Pictures.ToRight, fish => fish.imMovingToRight),
        Big = new("big", Pictures.Big, fish => fish.imBig), Small = new("small", Pictures.Small, fish => !fish.imBig);

    public static readonly Kind[] Colours = [Of(SignedColour.Pink), Of(SignedColour.Green), Of(SignedColour.Red), Of(SignedColour.Yellow)];

    public Picture OnSign { get; } = Ui.Centred(Sign, 136);

    static Kind Of(SignedColour colour) => new(colour.Name.ToLowerInvariant(), Pictures.Fish(colour, hasSign: true).Standing, fish => fish.Colour == colour);

    public Tally NewTally() => new(Sign, at: default, Goal);
}
