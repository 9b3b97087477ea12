namespace Kelmo.Games.TransfiguracaoJesus1;

/// <summary>What all screens of the hall have.</summary>
static class Hall
{
    /// <summary>From the middle to the friends who hand out the panes.</summary>
    public const float FriendX = 482;

    public static readonly AudioClip Music = Sounds.Music("calm-lake", new Dress(Shift: -1, Pace: 0.9, Lead: "musicbox"));

    /// <summary>With empty hands they are free for the light.</summary>
    public static readonly Figure
        Peter = Cast.Peter with { InRight = null, Stance = Pose.Stand },
        James = Cast.James with { InRight = null, Stance = Pose.Stand },
        John = Cast.John with { InRight = null, Stance = Pose.Stand };

    static readonly Pose up = Pose.Cheer with { Left = new(-52, -186), Right = new(52, -186) };

    /// <summary>Holds a pane over his head.</summary>
    public static Person Holding(Figure who, int side) =>
        new(who with { Stance = up }, at: (side * FriendX, -425), scale: 1.6f, Gesture.Idle, also: [Gesture.Cheer]);
}
