/*
 * Listens for judged bunches and shows the result: stars and Fly for a right one, juice and PutOn
 * for a wrong one. Fly moves a copy, since the bunch itself is hidden at its place and used again
 * there. PutOn has a single hat, added to the worker so that it belongs to him.
 */
namespace Kelmo.Games.TrabalhadoresVinha1;

/// <summary>
/// What is seen when a bunch is caught. One of the right colour flies into the basket; another one bursts and sits on the
/// worker's head for a while.
/// </summary>
sealed class Answers(SceneObject worker, SceneObject basket, Template stars, Template juice) : Component
{
    const float WearsIt = 1.3f, Flies = 0.6f;

    readonly SceneObject hat = new("Hat", at: (0, 318), scale: 0.9f, active: false) { new PopIn(), new Image(Pictures.Bunches.Map[GrapeColor.Blue]) };
    readonly Template flying = new(() => new SceneObject("Caught grapes", order: 4) { new Image(Pictures.Bunches.Map[GrapeColor.Blue]) });
    int inBasket;

    protected override void OnCreated()
    {
        worker.Add(hat);
        TV1_GameManager.Instance.Dispatcher.Subscribe<OnGrapeCollectedEvaluated>(caught =>
        {
            Vector2 place = caught.Grape.Object.WorldPosition;
            (caught.Correct ? stars : juice).Copy(at: place - new Vector2(0, 60));
            if (caught.Correct) Fly(place, caught.Grape.CurrentSprite);
            else PutOn(caught.Grape.CurrentSprite);
        });
    }

    void Fly(Vector2 from, Picture grapes)
    {
        SceneObject bunch = flying.Copy(at: from);
        bunch.Get<Image>().Picture = grapes;
        bunch.ScaleTo(0.5f, Flies);
        bunch.JumpTo(basket.WorldPosition + new Vector2(0, 110), 90, Flies, Ease.Linear).Then(() =>
        {
            bunch.Destroy();
            // Counts what has landed, not what was caught, so the basket fills only when a bunch
            // arrives.
            basket.Get<Image>().Picture = Pictures.Basket(++inBasket);
            basket.PunchScale(new Vector2(0.15f), 0.3f);
        });
    }

    void PutOn(Picture grapes)
    {
        hat.StopTweens();
        // A second wrong bunch within the 1.3 s takes the place of the first on the same hat.
        hat.Get<Image>().Picture = grapes;
        hat.Active = true;
        hat.Later(WearsIt, () => hat.Active = false);
    }
}
