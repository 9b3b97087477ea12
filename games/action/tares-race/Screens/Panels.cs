/*
 * Builds the cards shown before a level and the panel shown after it, both laid over the field.
 * Each builder makes its manager first, since the buttons call the manager's methods, and then
 * hands it the pages or scores it has to fill or show. The small helpers at the end put plants and
 * figures on one common ground; the tutorial's pages use them too.
 */
namespace Kelmo.Games.ParabolaJoioTrigo;

/// <summary>What comes over the field before and after a level.</summary>
static class Panels
{
    /// <summary>The feet of what stands in a page's window.</summary>
    const float Ground = -104;

    /// <summary>The scores stand on both sides of the words, and hide nothing of the picture.</summary>
    const float Beside = 322;

    /// <summary>How many sowers there are, each as a bush on feet.</summary>
    public static void Preview(Scene scene)
    {
        var preview = new PJT1_LevPrevManager();
        // All cards are made at once, and the manager then shows only that of the present level.
        // Sowers holds 1, 3 and 6, so the texts are preview.1 to preview.3; the first card unmasks
        // Grumo, the others show 3 and 6 bushes.
        preview.m_panels = [.. PJT1_GameManager.Sowers.Select((count, i) => new TutorialPage(
            Texts.Get($"preview.{i + 1}"), preview.UnloadScene, say: null,
            TutorialPage.Window([Land(), .. count == 1 ? Unmasked() : Bushes(count)])))];
        scene.Add(new SceneObject("Music") { new BackgroundMusic(Songs.OfLevels[PJT1_GameManager.Level - 1]) }, new Canvas { preview, preview.m_panels });
    }

    /// <summary>It is no bush.</summary>
    static SceneObject[] Unmasked() =>
    [
        Alive(new Pictures.WalkingBush(Animals.Grumo), -180, 1.35f), TutorialPage.LeadsTo((-40, 0)), Alive(Pictures.Thief(Animals.Grumo), 180, 1.35f),
    ];

    /// <summary>So many, and what they bring: weeds.</summary>
    static IEnumerable<SceneObject> Bushes(int count)
    {
        const int InRow = 3;
        const float Apart = 150, Behind = 84;
        IEnumerable<SceneObject> all = Enumerable.Range(0, count).Select(number =>
        {
            // Rows of three, the second one higher, smaller and shifted by 44. Number 4 is in row
            // 1, second place: x = -298 + 150 + 44 = -104, size 0.74, and 84 above the ground.
            int row = number / InRow;
            SceneObject bush = Alive(new Pictures.WalkingBush(Animals.Grumos[number]), -298 + number % InRow * Apart + row * 44, 0.84f - 0.1f * row);
            bush.Y += row * Behind;
            return bush;
        });
        // Reversed, so that the back row is drawn first and the front row stands before it.
        return [.. all.Reverse(), TutorialPage.LeadsTo((122, 0), 0.8f), Grown(Pictures.Weeds, 272, 0.8f), new Prop(Ui.Wrong, at: (336, 70), scale: 1.3f)];
    }

    /// <summary>High wheat, a single weed, and Grumo beside himself.</summary>
    static SceneWindow MoreWheat() => EndPanel.Window(
        new Prop(Field.AtNight, at: (0, -60), scale: 0.55f),
        new SceneObject("Wheat") { Enumerable.Range(0, 5).Select(i => Field.Grown(Pictures.Wheat, i * 78 - 242, -52, 0.8f)) },
        Field.Grown(Pictures.Weeds, 146, -52, 0.55f),
        new SceneObject("Grumo", at: (232, -66), scale: 0.85f) { (Animals.Grumo with { Temper = Temper.Angry }).Moving(seconds: 0.6f) });

    public static void Result(Scene scene)
    {
        var result = new PJT1_ResultManager { m_kiroText = Count(Pictures.SmallWheat, -Beside), m_grumoText = Count(Pictures.SmallWeeds, Beside) };
        // The winner is read while the panel is being built, so the manager must still be there
        // with its final scores. Equal scores count as won.
        EndPanel panel = PJT1_ResultManager.IsWon
            ? new(Texts.Get("won"), Texts.Get("won.text"), again: result.ReplayLevel, leave: result.ExitLevel,
                next: result.NextLevel, shows: MoreWheat()) { Scores(-132) }
            : new(Texts.Get("lost"), Texts.Get("lost.text"), again: result.ReplayLevel, leave: result.ExitLevel, why: LastPicture.Hammock()) { Scores(-146) };
        panel.Active = true;
        scene.Add(new SceneObject("Sound") { new PlayAtStart(Sounds.Effect(PJT1_ResultManager.IsWon ? "party" : "harp-down")) }, new Canvas { result, panel });

        SceneObject Scores(float y) => new("Scores", at: (0, y)) { result.m_kiroText, result.m_grumoText };
    }

    public static Prop Land() => new(Field.AtNight, at: (0, -70), scale: 0.7f);

    public static Prop Stand(Picture look, float x, float size) => new(look, at: (x, Ground), scale: size);

    public static SceneObject Grown(Picture plant, float x, float size) => Field.Grown(plant, x, Ground, size);

    public static SceneObject Alive(Living living, float x, float size) => new("Grumo", at: (x, Ground), scale: size) { living.Moving(seconds: 1.2f) };

    static Tally Count(Picture plant, float x) => new(plant, at: (x, 0), format: "D2");
}
