namespace Dravon.Mechanics;

/// <summary>Things of which two can change places. While they do, the group is switched off and hears no taps.</summary>
public sealed class PositionSwapGroup : Component
{
    /// <summary>Two that change places do so in the row of their parent's children as well.</summary>
    public bool swapSiblings;

    /// <summary>Stands on the chosen one.</summary>
    public SceneObject? positionSelector;

    public List<PositionSwapper> positions = [];
    public Action? onEnabled, onDisabled, SelectionFeedback;
    public Action<SceneObject, SceneObject>? OnPositionSwapped;

    PositionSwapper? selectedPosition;

    /// <summary>The two that changed places last.</summary>
    public SceneObject? lastSwapped1 { get; private set; }

    public SceneObject? lastSwapped2 { get; private set; }

    public void UpdateSelector()
    {
        if (positionSelector is null) return;
        if (selectedPosition is not null) positionSelector.WorldPosition = selectedPosition.Object.WorldPosition;
        positionSelector.Active = selectedPosition is not null;
        if (selectedPosition is not null) SelectionFeedback?.Invoke();
    }

    /// <summary>The first tap chooses, a second one on the same thing lets it go, on another one they change places.</summary>
    public void SwapPosition(PositionSwapper t)
    {
        if (!Enabled) return;
        if (selectedPosition is null) selectedPosition = t;
        else if (selectedPosition == t) selectedPosition = null;
        else SwapPositions(t, selectedPosition);
        UpdateSelector();
    }

    /// <summary>Lets two change places, if both agree.</summary>
    public void SwapPositions(PositionSwapper p1, PositionSwapper p2, bool withFeedback = true)
    {
        if (!Enabled || !p1.VerifySwapWith(p2) || !p2.VerifySwapWith(p1)) return;
        Enabled = false;
        Run(Swap(p1, p2, withFeedback));
    }

    public void SelectRandomAvailable()
    {
        PositionSwapper[] free = [.. positions.Where(position => !position.Locked)];
        if (Enabled && selectedPosition is null && free.Length > 0) SwapPosition(free[Chance.Whole(0, free.Length)]);
    }

    public void EmptySelection()
    {
        selectedPosition = null;
        UpdateSelector();
    }

    public void ResetPositions()
    {
        foreach (PositionSwapper position in positions) position.ResetPosition();
        EmptySelection();
    }

    public void ScramblePositions() => Run(Scramble());

    protected override void OnEnabled() => onEnabled?.Invoke();

    protected override void OnDisabled() => onDisabled?.Invoke();

    protected override void OnFirstFrame() => UpdateSelector();

    IEnumerator<Wait> Swap(PositionSwapper p1, PositionSwapper p2, bool withFeedback)
    {
        var (first, second) = (p1.Object, p2.Object);
        var (firstIndex, secondIndex) = (first.Index, second.Index);
        var whereFirstWas = new SceneObject("Place") { Angle = first.Angle };
        first.Parent?.Add(whereFirstWas);
        whereFirstWas.WorldPosition = first.WorldPosition;
        p1.swapAction?.Invoke(second);
        p2.swapAction?.Invoke(whereFirstWas);
        whereFirstWas.DestroyNow();
        if (p1.TransitionDuration > 0 || p2.TransitionDuration > 0) yield return Wait.Until(() => !p1.InTransition && !p2.InTransition);
        if (swapSiblings) (first.Index, second.Index) = (secondIndex, firstIndex);
        (lastSwapped1, lastSwapped2) = (first, second);
        Enabled = true;
        selectedPosition = null;
        if (withFeedback) OnPositionSwapped?.Invoke(first, second);
    }

    /// <summary>Swaps that find the group busy fall out, so with slow things only some change places.</summary>
    IEnumerator<Wait> Scramble()
    {
        foreach (PositionSwapper position in positions.ToArray())
        {
            yield return Wait.Frame;
            SwapPositions(position, positions[Chance.Whole(0, positions.Count)], withFeedback: false);
        }
    }
}
