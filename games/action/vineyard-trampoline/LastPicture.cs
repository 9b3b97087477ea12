/*
 * Builds the closing picture from a still night landscape, a long trampoline and four workers. The
 * landscape is painted from the sky forward, so that nearer hills cover farther ones. Build sets
 * the trampoline before it and then lets Jumping make each worker, all with the one gesture.
 */
namespace Kelmo.Games.TrabalhadoresVinha1;

/// <summary>All workers jump on the trampoline, and each holds his one coin up to the full moon: they got the same.</summary>
static class LastPicture
{
    const float Cloth = -245;

    static readonly Gesture jumps = new(2, 1, (_, _) => Pose.Rise with { Right = new(62, -176) }, Loop: true)
    {
        Mood = Mood.Laugh, Holds = pen => pen.At(0, -8, 0.85f, () => Things.Coin(pen)),
    };

    static readonly Picture night = Land.Wide(land =>
    {
        land.Sky(Mix(Night, Denim, 0.3f), Mix(Denim, Lake, 0.5f), Mix(Lake, Mint, 0.5f));
        land.Stars(50, 300);
        land.Sun(640, 330, 120);                                      // the full moon, as yellow as a coin
        land.Hill(Mix(Denim, Lake, 0.45f), 470, 430, 460, 480, 460, 425, 465);
        land.Hill(Mix(Denim, Cypress, 0.45f), 520, 500, 515, 530, 515, 498, 520);
        land.Put(Growth.Vine, Mix(Denim, Cypress, 0.7f), [.. Enumerable.Range(0, 14).Select(i => (i * 98f, 560f, 1f))]);
        land.Hill(Mix(Night, Cypress, 0.5f), 590, 580, 586, 592, 586, 578, 590);
        land.Grain();
    });

    static readonly Figure[] workers = [Cast.EarlyWorker, Cast.NoonWorker with { Head = Head.None }, Cast.HiredMan, Cast.LateWorker];

    public static void Build(Scene scene)
    {
        // The cloth's picture is 100 long and starts at its left end: stretched 11.6 times from
        // -580 it reaches 580. That fits the frame, whose half width is 305 * 1.9 = 579.5.
        scene.Add(new Prop(night),
            new Prop(Pictures.Frame, at: (0, Cloth), scale: 1.9f),
            new Prop(Pictures.Cloths.Map[GrapeColor.Purple], at: (-580, Cloth)) { Scale = new Vector2(11.6f, 1.5f) });
        // They stand at -420, -140, 140 and 420; the outer two bounce higher than the inner two.
        for (int i = 0; i < workers.Length; i++) scene.Add(Jumping(workers[i], x: -420 + i * 280, high: i is 0 or 3 ? 150 : 40));
    }

    static SceneObject Jumping(Figure who, float x, float high) =>
        new("Worker", at: (x, Cloth), scale: 1.2f) { new FigureView(who, jumps), new Bounces(high, 1.2f) };
}
