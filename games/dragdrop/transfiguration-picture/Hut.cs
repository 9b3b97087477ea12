namespace Kelmo.Games.TransfiguracaoJesus1;

/// <summary>What all screens of the hut have.</summary>
static class Hut
{
    public static readonly AudioClip Music = Sounds.Music("calm-lake", new Dress(Shift: -1, Pace: 0.9, Lead: "musicbox"));

    /// <summary>With empty hands they are free for the light.</summary>
    public static readonly Figure
        Peter = Cast.Peter with { InRight = null, Stance = Pose.Stand },
        James = Cast.James with { InRight = null, Stance = Pose.Stand },
        John = Cast.John with { InRight = null, Stance = Pose.Stand };

    /// <summary>They stand on the bench.</summary>
    public static SceneObject Candles() => new("Candles")
    {
        new[] { -1, 1 }.Select(side => new SceneObject("Candle", at: (side * Pictures.CandleX, -322)) { new Image(Pictures.Candle), new SceneObject("Flame", at: (0, 72), scale: 0.7f) { new Flame() } }),
    };
}
