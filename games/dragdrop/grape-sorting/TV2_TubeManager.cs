using static TrabalhadoresNaVinha2Events;

namespace Kelmo.Games.TrabalhadorVinha2;

/// <summary>The way into the vat: it takes the kind that Kiro wants now.</summary>
/// <param name="middle">How far above its place a cross appears.</param>
sealed class TV2_TubeManager(EventDispatcher events, float middle) : Component
{
    protected override void OnCreated() => Object.Add(new DropPlace(bunch => bunch.Get<TV2_Item>().IsWanted)
    {
        room = int.MaxValue,
        onTaken = piece =>
        {
            TV2_Item item = piece.Object.Get<TV2_Item>();
            item.Vanish();
            events.Emit(new OnCorrectDropItem(item.Kind));
        },
        onRefused = _ =>
        {
            Object.Mark(isRight: false, at: new Vector2(0, middle));
            events.Emit(new OnWrongDropItem());
        },
    });
}
