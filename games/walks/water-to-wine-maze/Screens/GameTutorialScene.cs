/*
 * Explains the game in two small pictures laid over it. Build makes both pages, hands them to a
 * shared PagesOverGame and lets each lead back by closing it. The first page is a looping
 * animation driven by a single clock, the second a still comparison of being seen and being
 * hidden. Both are drawn with props of their own and touch no state of the running game.
 */
namespace Labirinto;

/// <summary>Two pages over the game: how the water comes to the jar, and how one gets past the wolf.</summary>
static class GameTutorialScene
{
    const float Foot = -78, Size = 0.8f;

    public static void Build(Scene scene)
    {
        var pages = new PagesOverGame();
        TutorialPage m_mission = new(pages, Texts.Get("walk"), Walking()), m_missionTwo = new(pages, Texts.Get("hide"), Hiding());
        pages.m_panels = [m_mission, m_missionTwo];
        // This comes after both pages exist, since each is built with the same pages object whose
        // Close it now receives.
        foreach (TutorialPage page in new[] { m_mission, m_missionTwo }) page.LeadBack(pages.Close);
        scene.Add(new Canvas { Ui.Dimmed(), new SceneObject("Pages") { pages, pages.m_panels } });
    }

    /// <summary>The arrow is held, Kiro walks, takes the drops, and the jar is full.</summary>
    static SceneObject Walking()
    {
        // Kiro stands for 0.8 seconds, walks until 3.6 and cheers for the remaining 1.8 of the
        // cycle. He stops at 190, short of the jar at 285.
        const float From = -190, To = 190, Starts = 0.8f, Walks = 2.8f, Cycle = 5.4f;
        var view = new FigureView(Cast.Kiro) { Also = [Gesture.Walk, Gesture.Cheer] };
        SceneObject kiro = new("Kiro", at: (From, Foot), scale: Size) { view };
        SceneObject[] drops = [.. new[] { -90f, 10f, 110f }.Select(x => new Prop(Pictures.Drop, at: (x, Foot + 32), scale: 1.1f))];
        var jar = new Image(Pictures.Jar);
        SceneObject pressing = new Prop(PointingHand.Look(pressing: true)), pointing = new Prop(PointingHand.Look(pressing: false));
        float now = 0;
        return TutorialPage.Window(
            new Prop(Pictures.Lane), new SceneObject("Jar", at: (285, Foot), scale: 0.95f) { jar },
            new SceneObject("Drops") { drops }, kiro,
            new Prop(RoundButton.Look(Icon.Right, Denim, 56), at: (-300, -30)), new SceneObject("Hand", at: (-286, -46)) { pressing, pointing },
            new SceneObject("Time")
            {
                new EachFrame(() =>
                {
                    // Everything below is computed from this one clock, so when it wraps round,
                    // Kiro, drops, jar and hand return to the start without a reset.
                    now = (now + Time.RealDelta) % Cycle;
                    float gone = Math.Clamp((now - Starts) / Walks, 0, 1);
                    bool walks = gone is > 0 and < 1;
                    kiro.X = float.Lerp(From, To, gone);
                    // A drop goes 20 units before Kiro's own position reaches it: the one at -90
                    // vanishes when he is at -110, about 1.4 seconds into the cycle.
                    foreach (SceneObject drop in drops) drop.Active = drop.X > kiro.X + 20;
                    jar.Picture = gone < 1 ? Pictures.Jar : Pictures.FullJar;
                    // The comparison with 1 is exact because Clamp returns the bound itself once
                    // the walk is over.
                    view.Do(walks ? Gesture.Walk : gone == 1 ? Gesture.Cheer : Gesture.Idle);
                    (pressing.Active, pointing.Active) = (walks, !walks);
                }),
            });
    }

    /// <summary>In the light one is found; behind the corner of a house one isn't.</summary>
    static SceneObject Hiding() => TutorialPage.Window(
        new Prop(Pictures.LaneWithCorner),
        Scene(-190, inLight: true), new Prop(Ui.Wrong, at: (-40, 88), scale: 1.3f),
        new Prop(Pictures.Split),
        Scene(190, inLight: false), new Prop(Ui.Right, at: (215, 88), scale: 1.3f));

    /// <summary>
    /// Places are relative to x, so both halves match: the wolf is at -305 and Kiro at -95 on the
    /// left, 75 and 285 on the right. Only the hidden Kiro stands 72 higher and a little smaller,
    /// which sets him back behind the corner.
    /// </summary>
    static SceneObject Scene(float x, bool inLight) => new("Scene", at: (x, 0))
    {
        new Prop(inLight ? Pictures.FoundLight : Pictures.SeekingLight, at: (-70, Foot + 20)),
        new SceneObject("Wolf", at: (-115, Foot), scale: 1.05f) { new AnimalView(Animals.Wolf) },
        inLight ? new Person(Cast.Kiro with { Mood = Mood.Surprised }, at: (95, Foot), scale: Size, Gesture.Afraid, facesLeft: true)
            : new Person(Cast.Kiro, at: (95, Foot + 72), scale: Size * 0.95f, facesLeft: true),
    };
}
