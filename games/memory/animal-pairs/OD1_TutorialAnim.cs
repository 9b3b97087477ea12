namespace Kelmo.Games.ParesDeAnimais;

/// <summary>
/// Four heads in the grass: both elephants find each other, then both frogs, and each couple goes to drink. Alike but for her
/// flower, as in the first level; side by side, so that nobody runs across another one.
/// </summary>
static class OD1_TutorialAnim
{
    static readonly (Animal He, Animal She)[] couples = [OD1_LevelSettings.Of(Animals.Elephant), OD1_LevelSettings.Of(Animals.Frog)];

    public static SceneObject Make(Shore shore, Action begin)
    {
        var grid = new SceneObject("Grid");
        Gap elephantFemale = Place(0, couples[0].She, -420), elephantMale = Place(0, couples[0].He, -140);
        Gap frogMale = Place(1, couples[1].He, 140), frogFemale = Place(1, couples[1].She, 420);
        return new PairLesson(Texts.Get("tutorial"), begin, grid, (elephantFemale, elephantMale), (frogFemale, frogMale))
        {
            Prepare = () =>
            {
                shore.Expect(couples);
                foreach (Gap gap in new[] { elephantMale, elephantFemale, frogMale, frogFemale }) gap.Open();
            },
            Join = (one, other) => Gap.Meet(one, other, shore),
        };

        Gap Place(int id, Animal animal, float x)
        {
            var gap = new Gap(id, animal, tap: it => ((Gap)it).Nod());
            grid.Add(new SceneObject("Place", at: (x, 62), scale: 1.7f) { gap });
            return gap;
        }
    }
}
