using static TrabalhadoresNaVinha2Events;

namespace Kelmo.Games.TrabalhadorVinha2;

/// <summary>The box in which the worms live: it takes what is spoiled.</summary>
/// <param name="middle">How far above its place a cross appears.</param>
sealed class TV2_TrashManager(EventDispatcher events, float middle) : Component
{
    protected override void OnCreated() => Object.Add(new DropPlace(bunch => !bunch.Get<TV2_Item>().IsCorrect)
    {
        room = int.MaxValue,
        onTaken = piece =>
        {
            piece.Object.Get<TV2_Item>().Vanish();
            Object.PunchScale(new Vector2(-0.05f, 0.12f), 0.4f);
            events.Emit(new OnSpoiledGrapeTrash());
        },
        onRefused = _ =>
        {
            Object.Mark(isRight: false, at: new Vector2(0, middle));
            events.Emit(new OnWrongDropItem());
        },
    });
}
