/*
 * Sets up the wedding guests, the six jars and the wonder that changes them. Special makes the
 * people and keeps Jesus in a field, which Dress then needs to place his meeting point before the
 * jars. His story wakes the hidden wine, whose fade reports back to him so that he speaks on.
 * Other talks end in the base class, and the doctor's talk finishes the game.
 */
namespace Brotevo;

/// <summary>The wedding in Cana, with its guests in the background. The doctor ends the level.</summary>
public sealed class WeekFiveGameManager : TalkingWeekManager
{
    /// <summary>Letters of the level: where the six jars stand.</summary>
    const char Jars = 'J';

    /// <summary>From the middle of the jars Kiro sees them so: he hides none.</summary>
    const float BeforeJars = 4;

    JesusWeekThreeBehaviour jesus = null!;

    public AudioClip m_ambientSound = Sounds.Effect("crowd");

    internal override NpcBehaviour? Special(Cue cue) => cue.Person.Is switch
    {
        nameof(CasalWeekThreeBehaviour) => new CasalWeekThreeBehaviour().With(cue),
        nameof(ApostoloDiscipuloWeekThreeBehaviour) => new ApostoloDiscipuloWeekThreeBehaviour().With(cue),
        nameof(MariaWeekThreeBehaviour) => new MariaWeekThreeBehaviour().With(cue),
        nameof(ServoWeekThreeBehaviour) => new ServoWeekThreeBehaviour().With(cue),
        nameof(MestreWeekThreeBehaviour) => new MestreWeekThreeBehaviour().With(cue),
        nameof(JesusWeekThreeBehaviour) => jesus = Jesus(cue),
        nameof(DrRavevodWeekThreeFinal) => new DrRavevodWeekThreeFinal { EndinConversation = cue.Hello },
        _ => null,
    };

    internal override void Dress(Scene scene, LevelMap map)
    {
        scene.Add(new SceneObject("Guests") { new SoundWhile(m_ambientSound, () => true) { Volume = 0.4f } });
        Vector2 before = map.PlaceOf(Jars) - new Vector2(BeforeJars, 0);
        jesus.MeetingPlace = before;
        // The ear is a child, so its X counts from Jesus: with the jars at 100 and him at 103,
        // before.X is 96 and the ear goes to -7.
        jesus.Object.Child("Ear")!.X = before.X - jesus.Object.X;
    }

    protected override void FinishTalk(NpcBehaviour npc)
    {
        if (npc is DrRavevodWeekThreeFinal) HandleFinishGame();
        else base.FinishTalk(npc);
    }

    static JesusWeekThreeBehaviour Jesus(Cue cue)
    {
        const float Size = LevelScene.Pixel * 1.05f;
        var wine = new SceneObject("Wine", active: false);
        var joy = new SceneObject("Joy", active: false) { Particles.Sparkle(new Vector2(6, 3), 12, WineJars.Sparks) };
        var jesus = new JesusWeekThreeBehaviour { IntroductionConversation = cue.Hello, EndingConversation = cue.Goodbye, m_wine = wine, m_wineEffect = joy };
        wine.Add(new Prop(WineJars.Wine, scale: Size) { Alpha = 0 });
        // Starts when the story sets the wine active. Children[0] is the picture added just above,
        // so that must stay first; without the callback at the end of the fade the story would
        // wait for isWine forever.
        wine.Add(new WhenShown(() => wine.Children[0].FadeTo(1, WineJars.Seconds).Then(jesus.OnfinishFadeWine)));
        SceneObject[] water = [.. WineJars.Water.Select(it => new Prop(it, scale: Size) { Alpha = 0 })];
        cue.World.Add(new SceneObject("Jars", at: cue.Place(Jars), order: -3) { new Prop(WineJars.Empty, scale: Size), water, wine, joy, new FillsJars(water) });
        return jesus;
    }
}
