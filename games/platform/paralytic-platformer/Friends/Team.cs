using System.Collections.Concurrent;

namespace Kelmo.Games.JesusCuraParalitico1;

/// <summary>
/// Four friends carry a fifth one in his mat, two at each end, as one picture for each moment. When they jump, they toss him up and
/// catch him again. They look to the right and stand on 0.
/// </summary>
sealed class Team
{
    const int Steps = 8;
    const float FriendSize = 0.58f, ManSize = 0.6f, Hands = 54;

    /// <summary>The farther one of each pair first. No wider than the ground that they need: nobody stands on air.</summary>
    static readonly (float X, float Y, float Size)[] places = [(-38, -7, 0.94f), (40, -7, 0.94f), (-58, 0, 1), (60, 0, 1)];

    static readonly ConcurrentDictionary<Figure, Team> all = new();

    readonly Figure man;

    Team(Figure man)
    {
        this.man = man;
        Rise = At(phase: 0.12f, Pose.Rise, lift: 44, tilt: -14, Mood.Laugh);
        Fall = At(phase: 0.6f, Pose.Fall, lift: 26, tilt: 10, Mood.Laugh);
        Rest = [.. Enumerable.Range(0, 4).Select(Breathing)];
        Run = [.. Enumerable.Range(0, Steps).Select(Running)];
        Mat = Pen.Draw(DrawMat);
        HangingMat = Pen.Draw(pen =>
        {
            foreach (int end in new[] { -1, 1 }) pen.Stroke(Shape.Curve(end * 96, 0, end * 70, -700), Straw, 7);
            DrawMat(pen);
        });
    }

    /// <summary>With the man of this week's story.</summary>
    public static Team Now => Of(Story.Now.Man);

    public Picture Rise { get; }

    public Picture Fall { get; }

    public Picture[] Rest { get; }

    public Picture[] Run { get; }

    /// <summary>He lies in it as in a hammock, on the ground or on two ropes.</summary>
    public Picture Mat { get; }

    public Picture HangingMat { get; }

    /// <summary>The team that carries this man. Each one is made once, so that its pictures are painted only once.</summary>
    public static Team Of(Figure man) => all.GetOrAdd(man, it => new Team(it));

    Picture Breathing(int step)
    {
        float up = MathF.Sin(step * MathF.Tau / 4);
        return At(phase: 0, Pose.Stand with { Bob = up }, lift: up, tilt: 0, Mood.Happy);
    }

    Picture Running(int step) =>
        At(step / (float)Steps, null, lift: 3 * MathF.Sin(step * MathF.Tau * 2 / Steps), tilt: 1.5f * MathF.Cos(step * MathF.Tau / Steps), Mood.Laugh);

    /// <param name="pose">All friends in the same one; without it they run, each in a step of his own.</param>
    /// <param name="lift">So far the man is thrown up from his mat.</param>
    /// <param name="tilt">Of the man.</param>
    Picture At(float phase, Pose? pose, float lift, float tilt, Mood mood) => Pen.Draw(pen =>
    {
        pen.Line = 4.6f;
        if (pose is not { InAir: true }) pen.Shadow(0, 0, 104);
        DrawPair(0);
        DrawMan(pen, lift, tilt, mood, wave: MathF.Sin(phase * MathF.Tau * 2));
        DrawPair(2);

        void DrawPair(int first)
        {
            for (int i = first; i < first + 2; i++)
            {
                var (x, y, size) = places[i];
                Figure friend = Cast.FourFriends[i] with { InRight = null, InLeft = null, HeldBehind = false, Mood = mood };
                Pose step = Carrying(pose ?? Pose.Run((phase + i * 0.3f) % 1), side: x < 0 ? 1 : -1);
                pen.At(x, y, FriendSize * size, () => friend.Draw(pen, step, shadow: false));
            }
        }
    });

    /// <summary>Both hands at the mat.</summary>
    static Pose Carrying(Pose pose, int side) => pose with { Left = new(side * 40, -90), Right = new(side * 46, -82), Tilt = 0, Lean = pose.Lean / 2 };

    /// <summary>He sits in it as in a swing; thrown up, he flies.</summary>
    void DrawMan(Pen pen, float lift, float tilt, Mood mood, float wave)
    {
        bool flies = lift > 20;
        Figure man = this.man with { Mood = mood, HeadSize = 0.94f };
        Pose pose = Pose.Stand with { Left = new(-62, -150 - 14 * wave), Right = new(62, -150 + 14 * wave) };
        float hangs = flies ? 8 : 52;
        SKPath mat = Shape.Svg($"M-60 {-Hands}Q0 {hangs - Hands} 60 {-Hands}V{14 - Hands}Q0 {hangs + 20 - Hands} -60 {14 - Hands}Z");
        if (flies) pen.At(0, -Hands - lift, ManSize, () => man.Draw(pen, pose, shadow: false), tilt);
        else pen.Inside(Shape.Box(-120, -320, 240, 320 - Hands + 32, 0), () => pen.At(0, -18 - lift, ManSize, () => man.Draw(pen, pose, shadow: false), tilt));
        pen.Piece(() =>
        {
            pen.Fill(mat, Sun, 4);
            for (int i = 0; i < 7; i++) pen.Mark(Shape.Box(-66 + i * 20, -100, 10, 140, 0), i % 2 == 0 ? Coral : Lake, mat);
        });
    }

    /// <summary>He lies in it as in a hammock, with a cushion under his head, and waves to everybody.</summary>
    void DrawMat(Pen pen)
    {
        Figure man = this.man with { Mood = Mood.Happy, HeadSize = 0.92f };
        SKPath mat = Shape.Svg($"M-98 -20Q0 -2 98 -20V-2Q60 20 0 20T-98 -2Z");
        pen.Fill(Shape.Blob(30, -14, 40, -40, 70, -44, 88, -24, 80, -8, 44, -6), Milk, 4);
        pen.At(2, -4, 0.62f, () => man.Draw(pen, Pose.Lie with { Shift = new(-92, -38), Lean = 90, Tilt = -16, Left = new(-96, -76) }, shadow: false));
        pen.Piece(() =>
        {
            pen.Fill(mat, Sun, 4);
            for (int i = 0; i < 10; i++) pen.Mark(Shape.Box(-94 + i * 20, -24, 10, 50, 0), i % 2 == 0 ? Coral : Lake, mat);
            foreach (int end in new[] { -1, 1 }) pen.Fill(Shape.Box(end * 104 - 12, -18, 24, 11, 5), Chestnut, 2);
        });
    }
}

/// <summary>Shows the friends, and lets them run, jump and rest as their animator says.</summary>
/// <param name="shown">All pictures that it will need.</param>
sealed class TeamView(params Picture[] shown) : Visual
{
    Picture now = shown[0];

    public override IEnumerable<Picture> Pictures => shown;

    public override SkiaSharp.SKRect Bounds => now.Bounds;

    public override void Draw(Painter painter) => painter.Draw(now, Object, RestScale);

    /// <summary>Goes through the pictures in so many seconds, again and again.</summary>
    public Motion Through(float seconds, params Picture[] pictures) =>
        new Motion(seconds, (_, t) => now = pictures[Math.Min((int)(t * pictures.Length), pictures.Length - 1)]).Again();
}
