/*
 * Puts together one small picture for each level, in a window made by EndPanel. Of picks the props
 * by level, backdrop first, and short helpers place the recurring figures on the shared Ground
 * line, so that an arm often gives only an x and a gesture. Coat, sack and barn are drawn once and
 * reused.
 */
namespace Kelmo.Games.SonhosDeJose1;

/// <summary>What a won dream tells of the story, for who can't read it: a small scene for each.</summary>
static class Moments
{
    const float Ground = -92, Size = 0.78f;

    static readonly Picture coat = Pen.Draw(Things.ColourfulCoat), sack = Pen.Draw(pen => Things.Sack(pen, Straw)), barn = Pen.Draw(Things.Barn);

    /// <summary>
    /// Levels count from 1, as in VJ_GameManager.currentLevel. The last arm is the eighth dream,
    /// but it also answers any other number without an error, so a further dream needs an arm of
    /// its own above it.
    /// </summary>
    public static SceneWindow Of(int level) => EndPanel.Window(level switch
    {
        1 =>
        [
            Sky(), new Prop(Above.Tent, at: (-190, -30), scale: 1.6f), new Person(Cast.Jacob, at: (-50, Ground), scale: Size, Gesture.Welcome),
            Joseph(90, Gesture.Cheer),
        ],
        2 =>
        [
            Sky(), new Prop(Pictures.Sheaf, at: (0, Ground), scale: 1.05f),
            .. new[] { -210, -120, 120, 210 }.Select(x => new Prop(Pictures.Sheaf, at: (x, Ground), scale: 0.62f) { Angle = x > 0 ? 48 : -48 }),
        ],
        3 =>
        [
            Sky(), new Person(Cast.Jacob, at: (-150, Ground), scale: Size, Gesture.Welcome), new Prop(coat, at: (-30, Ground + 20), scale: 0.95f),
            Joseph(90, Gesture.Cheer), Brother(3, 220, Gesture.Sad),
        ],
        4 =>
        [
            new Prop(Scenery.StarryNight, at: (0, 60), scale: 0.6f),
            new Prop(Pictures.Sun, at: (-190, 10)) { Angle = -25 }, new Prop(Pictures.Moon, at: (190, 10)) { Angle = 25 },
            new Person(Cast.Joseph with { Mood = Mood.Asleep }, at: (0, Ground), scale: Size, Gesture.Sit),
        ],
        5 =>
        [
            Land(Scenery.Desert), Joseph(-170, Gesture.Sad), new Person(Cast.Trader, at: (-20, Ground), scale: Size),
            new SceneObject("Camel", at: (160, Ground), scale: 0.8f) { Animals.Camel.View() },
        ],
        6 =>
        [
            Land(Scenery.PharaohsHall), new Person(Cast.Pharaoh, at: (-190, Ground), scale: Size, Gesture.Think),
            Cow(Animals.FatCow, 0), Cow(Animals.ThinCow, 180),
        ],
        7 =>
        [
            Land(Scenery.Egypt), new Prop(barn, at: (170, Ground), scale: 0.9f),
            new Prop(sack, at: (-10, Ground), scale: 0.9f), new Prop(sack, at: (60, Ground), scale: 0.9f), Ruler(),
        ],
        _ => [Land(Scenery.PharaohsHall), Ruler(), Brother(2, 20, Gesture.Kneel), Brother(6, 120, Gesture.Kneel), Brother(8, 220, Gesture.Kneel)],
    });

    /// <summary>
    /// Half size, like Sky; the fourth dream places its starry night itself because it uses scale
    /// 0.6.
    /// </summary>
    static Prop Land(Picture picture) => new(picture, at: (0, 60), scale: 0.5f);

    static Prop Sky() => new(Pictures.Dawn, scale: 0.5f);

    static Person Ruler() => new(Cast.JosephInEgypt, at: (-160, Ground), scale: Size);

    static Person Joseph(float x, Gesture gesture) => new(Cast.Joseph, at: (x, Ground), scale: Size, gesture);

    /// <summary>
    /// The number goes straight into Cast.Brothers as an index, so it has to exist there.
    /// </summary>
    static Person Brother(int number, float x, Gesture gesture) => new(Cast.Brothers[number], at: (x, Ground), scale: Size, gesture);

    static SceneObject Cow(Animal cow, float x) => new("Cow", at: (x, Ground), scale: 0.85f) { cow.View() };
}
