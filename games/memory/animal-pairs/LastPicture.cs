namespace Kelmo.Games.ParesDeAnimais;

/// <summary>All drink side by side in the last sun, and one mirror image winks.</summary>
static class LastPicture
{
    const int WeekOfNoah = 32;

    /// <summary>A frog beside a lion.</summary>
    const float Small = 0.62f;

    public static void Build(Scene scene)
    {
        scene.Add(new Prop(Pictures.Evening));
        if ((int)AppController.SELECTED_WEEK == WeekOfNoah) scene.Add(new Prop(Pictures.Ark, at: (0, 70), scale: 0.95f));
        scene.Add([.. Row([Animals.Giraffe, Animals.Horse], 860, 250, -90, drinks: false)]);
        scene.Add([.. Row([Animals.Elephant, Animals.Frog, Animals.Lion], 1260, 220, -150)]);
    }

    /// <summary>What comes next: more heads in the grass, or some of those who were found, at the water.</summary>
    public static SceneWindow Next(int level)
    {
        OD1_LevelSettings[] levels = OD1_LevelSettings.All;
        return level < levels.Length
            ? Waterhole(-20, levels[level].Couples.Take(4).Select((couple, i) => new SceneObject("Place", at: (i * 140 - 210, 0)) { new Gap(i, couple.He) }))
            : Waterhole(60, Row(levels[^1].Couples[^3..].Select(couple => couple.He), 520, 110, -60));
    }

    static SceneWindow Waterhole(float y, IEnumerable<SceneObject> animals) =>
        EndPanel.Window([new Prop(Pictures.Waterhole, at: (0, y), scale: 0.6f), .. animals]);

    /// <summary>It is dark, and somebody looks round for his partner.</summary>
    public static Why Alone() => new(Why.Time,
        new Prop(Pictures.Dusk, at: (0, 70), scale: 0.6f),
        new SceneObject("Elephant", at: (120, -50), scale: 0.95f) { (Animals.Elephant with { Temper = Temper.Sad }).View() });

    static IEnumerable<SceneObject> Row(IEnumerable<Animal> all, float width, float height, float ground, bool drinks = true) => all.Select((he, i) =>
    {
        float room = width / all.Count(), high = he == Animals.Frog ? height * Small : height;
        var couple = new Drinkers(OD1_LevelSettings.Of(he), room, high, drinks) { Position = new Vector2((i + 0.5f) * room - width / 2, ground) };
        if (drinks) couple.Mirror();
        return couple;
    });
}
