/*
 * Builds the page shown before a level, with the owner, the sign of what he wants and the barrels
 * or bunches that go with it. Build shows one fixed kind for the earlier levels, and for the last
 * one a small animation run by ChangingWish.
 */
namespace Kelmo.Games.TrabalhadorVinha2;

/// <summary>Before a level: what the owner asks for now, and the barrel that is filled with it.</summary>
static class LevelCard
{
    const float Ground = -112;

    static readonly Vector2 wish = new(-130, 34);

    /// <summary>
    /// The level counts from 0, while the texts count from 1. Below the last level it is also the
    /// index into Kind.All.
    /// </summary>
    public static TutorialPage Build(int level, Action play) => new(Texts.Get($"level.{level + 1}"), play, say: null, TutorialPage.Window(
    [
        new Prop(Pictures.Board),
        new Person(Cast.VineyardOwner, at: (-300, Ground - 4), scale: 0.95f, Gesture.Wave),
        .. level < TV2_GrapeManager.Levels - 1 ? One(Kind.All[level]) : Changing(),
    ]));

    static SceneObject[] One(Kind kind) =>
    [
        new Prop(CalledSign.Board, at: (wish.X, wish.Y), scale: 1.15f), new Prop(kind.Called, at: (wish.X, wish.Y), scale: 1.2f),
        TutorialPage.LeadsTo((44, 0)), new Prop(kind.Barrel, at: (230, Ground), scale: 0.95f),
    ];

    /// <summary>Now this one, now that one.</summary>
    static SceneObject[] Changing()
    {
        var called = new Image(Kind.All[0].Called);
        SceneObject[] bunches = [.. Kind.All.Select((kind, i) => new Prop(kind.Good, at: (50 + i * 128, Ground + 20), scale: 0.9f))];
        var tick = new Prop(Ui.Right, at: default, scale: 1.1f);
        return
        [
            new Prop(CalledSign.Board, at: (wish.X, wish.Y), scale: 1.15f), new SceneObject("Wish", at: (wish.X, wish.Y), scale: 1.2f) { called },
            .. bunches, tick,
            new SceneObject("Changes") { new ChangingWish(called, bunches, tick) },
        ];
    }

    sealed class ChangingWish(Image called, SceneObject[] bunches, SceneObject tick) : Component
    {
        const float Seconds = 1.5f;

        /// <summary>
        /// One before the first, so that the first Next shows kind 0.
        /// </summary>
        int kind = -1;

        protected override void OnFirstFrame()
        {
            // Called at once, because the tick has no proper place until then; the repeats follow
            // after 1.5 seconds.
            Next();
            Object.Every(Seconds, Next);
        }

        void Next()
        {
            // Goes 0, 1, 2 and back to 0. The bunches must lie in the order of Kind.All, since one
            // index serves both.
            kind = (kind + 1) % bunches.Length;
            called.Picture = Kind.All[kind].Called;
            // Placed before the bunch is punched, so it is set from the resting position.
            tick.Position = bunches[kind].Position + new Vector2(0, 158);
            bunches[kind].PunchPosition(new Vector2(0, 24), 0.5f);
        }
    }
}
