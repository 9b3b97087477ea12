/*
 * Builds the lesson before the play: four stalls on a small floor of their own, and two couples
 * who are joined one after the other. PairLesson is given the steps: Prepare fills the stalls
 * again, Join brings a couple to bed, and AtEnd shows the mistake. The ways are fixed here and not
 * looked up in WayTable, so they hold only for these places and this order.
 */
namespace Kelmo.Games.ParesNaArca;

/// <summary>
/// A frog stands between ox and cow, so the blanket goes round. Then their stalls are empty, and the frogs' way is free. What must not
/// happen comes last: straight on, the blanket bumps into the frog.
/// </summary>
static class OD_TutorialAnim
{
    const float Size = 1.3f, Asleep = 1;

    /// <summary>
    /// The place here is the id of the stalls below, not the one in the game.
    /// </summary>
    static readonly (Animal He, Animal She)[] couples = [CoupleOf(Animals.Ox), CoupleOf(Animals.Frog)];

    public static SceneObject Make(Bed bed, Action begin)
    {
        Stall cow = new(0, couples[0].She, new(0, 1)), frogFemale = new(1, couples[1].She, new(1, 1)),
            ox = new(0, couples[0].He, new(2, 1)), frogMale = new(1, couples[1].He, new(2, 0));
        Stall[] all = [cow, frogFemale, ox, frogMale];
        var floors = new Floors(3, 2, at: (270, 10), scale: Size);
        foreach (Stall stall in all) floors.Put(stall);
        return new PairLesson(Texts.Get("tutorial"), begin, floors, (cow, ox), (frogFemale, frogMale))
        {
            Prepare = Prepare, Join = Join, AtEnd = BumpIntoFrog,
        };

        void Prepare()
        {
            bed.Make(couples, right: -150);
            foreach (Stall stall in all) stall.Reset();
        }

        IEnumerator<Wait> BumpIntoFrog()
        {
            yield return Wait.Seconds(Asleep);
            // The frog has gone to bed by now and must be back to bar the way.
            Prepare();
            yield return Wait.Seconds(0.8f);
            floors.ShowWhoIsInTheWay(cow, ox, Shapes.Direct(floors.Between(cow, ox)));
            yield return Wait.Seconds(Floors.BlockedSeconds);
        }

        IEnumerator<Wait> Join(SceneObject one, SceneObject other)
        {
            Stall first = (Stall)one, second = (Stall)other;
            Ends ends = floors.Between(first, second);
            first.Open(true);
            second.Open(true);
            // The frogs' corner is at (2, 1), the ox's stall, so his couple has to leave first.
            Vector2 meeting = floors.DrawLine(first == cow ? Shapes.TopLane(ends) : Shapes.CornerAtR(ends), first, second);
            first.Leave();
            yield return second.Leave();
            bed.Take(first.Get<PairCard>().Id, from: meeting);
        }
    }

    /// <summary>
    /// Throws if he is not among the game's couples, as with the giraffe.
    /// </summary>
    static (Animal He, Animal She) CoupleOf(Animal he) => OD_UIController.Couples.First(it => it.He == he);
}
